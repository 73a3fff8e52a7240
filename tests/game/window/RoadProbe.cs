namespace Tessaroon.Game.Tests;

/// <summary>Writes where each thing on the way through a fight lies, in pixels of the window, once it rests there.</summary>
internal sealed class RoadProbe : Component
{
    public const string Map = "Dock/Map", Play = "Foot/GameButton_Play",
        Fight = "Window_LevelInfo/Fight", Auto = "Low/Auto", Leave = "Window_BattleResult/GameButton_Map";

    private const int FramesBetweenLooks = 10;

    /// <summary>The result is first: as it goes, the map comes, and a test that waits for both must read them in this order.</summary>
    private static readonly string[] Road = [Leave, Map, Play, Fight, Auto];

    private readonly Dictionary<string, string> seen = [], told = [];

    protected override void OnFrame()
    {
        if (Time.FrameCount % FramesBetweenLooks != 0 || TitleCurtain.IsShown || LayerManager.UIRootObject is null) return;
        foreach (var path in Road)
        {
            Tell(path, Sight.At(path).Select(Sight.Spot).FirstOrDefault(spot => spot is not null) is { } spot ? Pixels(spot) : "away");
        }

        if (Screen_Battle.Director is not { TakesInput: true } director) return;
        Tell("moves", $"{director.Fight.Moves}");
        var move = AutoPlayer.BestMove(director.Fight);
        if (move.Type == FightInputType.Swap)
            Tell("swap", $"{Pixels(Hand.Middle(director.CellAt(move.First)))} {Pixels(Hand.Middle(director.CellAt(move.Second)))}");
    }

    private static string Pixels(Vector2 point)
    {
        var pixel = new Vector2(point.X, Display.Height - point.Y) * Display.PixelsPerUnit;
        return $"{pixel.X:f0} {pixel.Y:f0}";
    }

    private void Tell(string what, string where)
    {
        var isAtRest = seen.GetValueOrDefault(what) == where;
        seen[what] = where;
        if (!isAtRest || told.GetValueOrDefault(what) == where) return;
        told[what] = where;
        Console.WriteLine($"{what} {where}");
    }
}
