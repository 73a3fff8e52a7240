using Tessaroon.Desktop;
using Tessaroon.Game.Tests;

// A window needs the main thread of a process, so the tests start their own assembly as the game, with their scenes in it.
return Launcher.Run(CityProbe.TakeOption(args), typeof(Program).Assembly);
