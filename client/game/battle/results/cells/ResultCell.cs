namespace Tessaroon.Client;

/// <summary>One reward of a fight. It is made, filled once, started, and then activated.</summary>
public abstract class ResultCell : Component
{
    private const float FlashSeconds = 1;

    /// <summary>Makes capitals about as high as the small letters of the names beside them.</summary>
    private const float CapitalsSize = 27;

    [Child("Body/Face")] protected readonly RewardFace Face = null!;
    [Child("Body/Stars")] protected readonly Transform Rect_Stars = null!;
    [Child("Name")] protected readonly Text Text_Name = null!;

    [Child(".")] private readonly UTweenAlpha fade = null!;
    [Child(".")] private readonly GameButton bgButton = null!;
    [Child(".")] private readonly ClipPlayer animation = null!;

    /// <summary>White, over the face.</summary>
    [Child("Body/Flash")] private readonly Image flash = null!;

    private Sequence mScoreSequence => field ??= new(this);

    public void StartAnimation()
    {
        animation.Enabled = true;
        animation.Play("Appear");
        fade.Play(resetToBeginning: true);
    }

    [Uncalled]
    public void StopAnimation()
    {
        animation.Show("Appear", at: float.MaxValue);
        animation.Enabled = false;
        fade.ResetToEnd();
        fade.Stop();
        SetFlash(0);
    }

    protected abstract void OnClick();

    protected override void OnAwake() => bgButton.Clicked += OnClick;

    /// <param name="look">Null leaves the cell blank.</param>
    protected void Show(RewardLook? look, bool flashes)
    {
        Face.SceneObject.Active = look is not null;
        if (look is { } known) Face.Show(known);
        Text_Name.Value = look?.Name ?? "";
        RewardFace.ShowStars(Rect_Stars, look?.Stars ?? 0);
        if (flashes) mScoreSequence.Append(Tweens.Value(this, 1f, 0f, FlashSeconds, SetFlash));
    }

    protected void NameInCapitals()
    {
        Text_Name.Value = Text_Name.Value.InCapitals();
        Text_Name.FontSize = CapitalsSize;
    }

    private void SetFlash(float alpha) => flash.Colour = Colour.White.WithAlpha(alpha);
}
