using Tessaroon.Desktop;
using Tessaroon.Engine;

NativeHeap.GiveLargeBlocksBack();
return Launcher.Run(args);
