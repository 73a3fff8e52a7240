namespace Tessaroon.Client;

/// <summary>The cook, who waits beside the newest chapter of a map and says what he thinks of it.</summary>
public sealed class MapCook : Component
{
    private static readonly Vector2 BesideLandmark = new(166, -70);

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
}
