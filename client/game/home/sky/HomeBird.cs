namespace Tessaroon.Client;

/// <summary>A bird of a flock. Tapped, it cries, tumbles and fades.</summary>
public sealed class HomeBird : HomeScreenElement
{
    private const float G = 100, dropEnd = -1000;
    private const int Cry = 2026;
    private const string Flying = "item_swan_1", Tumbling = "item_swan_die_1";

    [Child("Image")] private readonly Image icon = null!;

    private ClipPlayer? animator;
    private float dropSpeed;

    public bool isDrop { get; private set; }

    public void ClickBird(SceneObject obj)
    {
        if (isDrop) return;
        isDrop = true;
        SoundManager.Instance.PlaySound(Cry);
        animator?.Play(Tumbling);
    }

    [Uncalled]
    public void Dispose()
    {
    }

    protected override void OnAwake()
    {
        animator = Get<ClipPlayer>();
        OnClick = ClickBird;
        operateObj = icon.SceneObject;
        base.OnAwake();
    }

    // Each begins elsewhere in the beat, or the flock would flap as one.
    protected override void OnEnable()
    {
        if (animator?.Find(Flying) is { } clip) animator.Play(Flying, clip.Length * float.Lerp(0.1f, 0.8f, Random.Shared.NextSingle()));
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        if (isDrop) Vanish();
    }

    protected override void OnFrame()
    {
        if (!isDrop) return;
        dropSpeed += RunTimer.DeltaTime * G;
        Transform.LocalPosition -= new Vector2(0, RunTimer.DeltaTime * dropSpeed);
        var height = Transform.LocalPosition.Y;
        icon.Colour = icon.Colour.WithAlpha(Math.Clamp((dropEnd - height) / dropEnd, 0, 1));
        if (height <= dropEnd) Vanish();
    }

    private void Vanish()
    {
        isDrop = false;
        SceneObject.Active = false;
    }
}
