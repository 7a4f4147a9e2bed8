/** The least that an app with our Vue, controls and look can be: the measure for the first page. */
import Vant from 'vant'
import 'vant/lib/index.css'
import { createApp, h, resolveComponent } from 'vue'
import '../../src/look.css'

createApp({ render: () => h(resolveComponent('van-nav-bar'), { title: 'Empty' }) })
  .use(Vant)
  .mount('#app')
