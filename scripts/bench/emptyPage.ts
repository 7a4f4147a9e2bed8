/** The smallest app with Vue, our controls and our styles. The first page is compared with it. */
import Vant from 'vant'
import 'vant/lib/index.css'
import { createApp, h, resolveComponent } from 'vue'
import '../../src/look.css'

createApp({ render: () => h(resolveComponent('van-nav-bar'), { title: 'Empty' }) })
  .use(Vant)
  .mount('#app')
