namespace Tessaroon.Client;

/// <summary>Styles, mark-up, links, a typewriter and twelve languages.</summary>
public sealed class GalleryText
{
    private const string Panels = "Window/List/Viewport/Content/";
    private const float LettersPerSecond = 30, ReadingTime = 3;

    [Child(Panels + "Markup/Story")] private readonly Text story = null!;
    [Child(Panels + "Markup/Story")] private readonly GalleryTap storyTap = null!;
    [Child(Panels + "Markup/Footnote/Text")] private readonly Text footnote = null!;
    [Child(Panels + "Typewriter/Bubble/Text")] private readonly Text speech = null!;

    private GalleryText(SceneContext scene)
    {
        scene.Show("Gallery/Text").Bind(this);
        storyTap.Tapped += Follow;
        var seconds = speech.CharacterCount / LettersPerSecond + ReadingTime;
        Tweens.Value(scene, 0, seconds, seconds, time => speech.VisibleCharacters = (int)(time * LettersPerSecond))
            .Eased(Ease.Linear).Repeat();
    }

    [Scene("gallery/text", Icon = "icons/Scroll", Rank = 9)]
    public static void Show(SceneContext scene) => _ = new GalleryText(scene);

    private void Follow(Vector2 point)
    {
        if (story.LinkAt(point) is not { } link) return;
        footnote.Value = link == "clock"
            ? "<sprite=icons/Clock> It is five to. Always."
            : "<sprite=icons/Crown> He only wants a good night.";
        footnote.Transform.Parent!.Pop();
    }
}
