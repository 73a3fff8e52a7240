namespace Tessaroon.Client;

/// <summary>Stands where an advert would run: a few seconds of the city's own people.</summary>
public sealed class TestFilmPage : StandInPage
{
    public const float Seconds = 6;

    [Child("Page/Close")] private readonly GameButton close = null!;
    [Child("Page/Bar")] private readonly Slider bar = null!;
    [Child("Page/Bar/Text")] private readonly Text timeLeft = null!;
    private Action<bool> ended = null!;
    private float played;
    private int shownSeconds;

    /// <param name="ended">Is told whether the film was seen to its end.</param>
    internal static void Show(Action<bool> ended)
    {
        if (Make<TestFilmPage>("Shell/TestFilm") is not { } page)
        {
            ended(false);
            return;
        }

        page.ended = ended;
        page.close.Clicked += page.Leave;
        page.OnFrame();
    }

    protected override void Leave() => End(() => ended(played >= Seconds));

    protected override void OnFrame()
    {
        played += Time.UnscaledDelta;
        bar.Value = played / Seconds;
        var left = (int)MathF.Ceiling(Seconds - played);
        if (left <= 0) Leave();
        else if (left != shownSeconds) timeLeft.Value = GameText.Of("platform_film_left", shownSeconds = left);
    }
}
