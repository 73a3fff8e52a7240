namespace Tessaroon.Game.Tests;

/// <summary>What a test has named. It is looked for anew each time, since lists reuse their rows and windows come and go.</summary>
internal sealed record Target(string Name, Func<IEnumerable<SceneObject>> Candidates, string? Beside = null, int? Index = null)
{
    /// <summary>From the top down, and within a row from the left.</summary>
    public List<SceneObject> Shown()
    {
        var shown = Candidates().Where(Sight.IsShown).ToList();
        if (Beside is not null) shown = Nearest(shown);
        return [.. shown.OrderByDescending(each => MathF.Round(Hand.Middle(each).Y / 10)).ThenBy(each => Hand.Middle(each).X)];
    }

    /// <summary>Those under the finger, or there after scrolling. Two texts of one button are one.</summary>
    public List<SceneObject> Reachable() =>
    [
        .. Shown().Where(each => Sight.Spot(each) is not null || Sight.ScrollTo(each) is not null)
            .DistinctBy(each => each.GetAbove<Button>()?.SceneObject ?? each),
    ];

    public string Obstacles()
    {
        var found = Shown() is [_, ..] shown ? shown : Beside is null ? [.. Candidates()] : [];
        if (found.Count > 0) return string.Join('\n', found.Take(5).Select(Sight.Obstacle));
        return Beside is null ? "There is no such thing" : $"There is no such thing beside \"{Beside}\"";
    }

    private List<SceneObject> Nearest(List<SceneObject> shown)
    {
        var marks = Sight.Texts().Where(text => Sight.Words(text) == Beside).Select(text => text.SceneObject);
        var around = marks.SelectMany(Sight.Upwards).ToHashSet();
        var nearest = shown.GroupBy(each => Sight.Upwards(each).Count(around.Contains)).MaxBy(group => group.Key);
        return nearest is { Key: > 0 } ? [.. nearest] : [];
    }
}
