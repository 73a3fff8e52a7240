using System.Collections;

namespace Tessaroon.Client;

/// <summary>Plays a <see cref="RevealFilm"/> and then hands over to the result. A tap or the back key skips it.</summary>
/// <remarks>Its template stands on the piece "RevealPage".</remarks>
public abstract class RevealWindow : UIWindow
{
    [Child("Page/Stage")] private readonly ElementStage stage = null!;
    [Child("Page/Film")] private readonly RevealFilm film = null!;
    [Child("Page/GameButton_Close")] private readonly GameButton skip = null!;

    private bool hasEnded;

    public override bool IsFullScreen => true;
    public override bool IsAutoClose => false;

    protected abstract int Element { get; }
    protected abstract IEnumerable<Sprite?> Tokens { get; }

    /// <summary>Opens the result.</summary>
    protected abstract Action? CallBack { get; }

    public override void OnBack() => closeUI();

    public void closeUI()
    {
        if (hasEnded) return;
        hasEnded = true;
        StopAllRoutines();
        GiveWay(() => CallBack?.Invoke());
    }

    protected abstract void ShowSubject(Graphic subject);

    protected override void OnInit() => skip.Clicked += closeUI;

    protected override void OnOpen()
    {
        base.OnOpen();
        hasEnded = false;
        SoundManager.Instance.StopMusic();
        stage.Show(Element);
        ShowSubject(film.Subject);
        StartRoutine(Steps());
    }

    protected override void OnClose()
    {
        base.OnClose();
        if (!hasEnded || CallBack is null) SoundManager.Instance.PlayMusic(SoundManager.BackgroundMusic);
    }

    private IEnumerator Steps()
    {
        yield return film.Play(Tokens, WhileOpen);
        closeUI();
    }
}
