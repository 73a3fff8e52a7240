using Tessaroon.Desktop;

NativeHeap.GiveLargeBlocksBack();
return Launcher.Run(args);
