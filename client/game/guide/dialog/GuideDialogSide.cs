namespace Tessaroon.Client;

/// <summary>The left or the right of the guide dialog: a figure that slides in, and a box with its name.</summary>
internal sealed class GuideDialogSide
{
    [Child("Dialog")] public readonly UTweenAlpha Fade = null!;
    [Child("Dialog/Image/DialogText")] public readonly Text Label = null!;
    [Child("DialogName")] private readonly SceneObject namePlate = null!;
    [Child("DialogName/Text")] private readonly Text name = null!;

    private readonly UTweenPosition slide;
    private readonly HeroDisplayHandlePool display;

    /// <param name="side">"Left" or "Right", as the objects of the template begin.</param>
    public GuideDialogSide(SceneObject view, string side)
    {
        Box = view.Find($"{side}UpperDialog")!;
        Box.Bind(this);
        slide = view.Find<UTweenPosition>($"{side}Role/Anim")!;
        display = view.Find<HeroDisplayHandlePool>($"{side}Role/Anim/Image_Body")!;
        Speaker = new(display);
    }

    public SceneObject Box { get; }
    public GuideSpeaker Speaker { get; }

    public void SetRoleScale(float scale) => display.Transform.Scale = new(scale);

    /// <param name="slidesIn">A new speaker comes in from the edge, and box and name appear when he stands.</param>
    public void SetRole(GuideSpeakerPart part, bool slidesIn)
    {
        name.Value = GuideWords.Of(part.Name);
        var isNewRole = Speaker.SetRoleData(part);
        StopSliding();
        slide.from.Y = part.Position.Y;
        slide.to = part.Position;
        namePlate.Active = !(isNewRole && slidesIn);
        if (!namePlate.Active)
        {
            slide.onFinished = Speak;
            slide.PlayForward();
            return;
        }

        slide.ResetPosition(isFrom: false);
        Fade.PlayForward();
    }

    public void DestroyRole()
    {
        StopSliding();
        display.Dispose();
        slide.ResetPosition(isFrom: true);
    }

    private void Speak()
    {
        namePlate.Active = true;
        Fade.PlayForward();
    }

    private void StopSliding()
    {
        slide.onFinished = null;
        slide.Stop();
    }
}
