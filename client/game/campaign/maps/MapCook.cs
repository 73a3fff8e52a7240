namespace Tessaroon.Client;

/// <summary>The cook, who waits beside the newest chapter of a map and says what he thinks of it.</summary>
public sealed class MapCook : Component
{
    private static readonly Vector2 BesideLandmark = new(166, -70);

    /// <summary>The counters and the names above the map, and the bar below it.</summary>
    private static readonly Edges Bars = new(0, 260, 0, 270);

    [Child("Speech")] private readonly SceneObject speech = null!;
    [Child("Speech/Text")] private readonly Text words = null!;

    /// <summary>He leaves a map on which nothing is left to win.</summary>
    public void WaitAt(ChapterInfo? chapter)
    {
        SceneObject.Active = chapter is { ChapterState: ChapterState.Unlock };
        if (chapter is null) return;
        // He stands on the side of the map's middle, where there is land.
        var side = chapter.Pos.X >= 0 ? 1 : -1;
        Transform.AnchoredPosition = -chapter.Pos + BesideLandmark with { X = side * BesideLandmark.X };
        Transform.Scale = new(side, 1);
        words.Transform.Scale = new(side, 1);
        words.Value = GameText.Of($"{chapter.ConfChapterList.chapterName}_line");
    }

    public void FadeTo(float alpha, float seconds) => Get<CanvasGroup>()!.Fade(alpha, seconds);

    /// <summary>He says nothing while the map lies so that his words would be cut.</summary>
    protected override void OnLateFrame()
    {
        var screen = LayerManager.UIRootObject!.Transform;
        var bubble = speech.Transform.BoundsIn(screen);
        speech.Active = bubble.Intersect(screen.Rect.Inset(Bars)) == bubble;
    }
}
