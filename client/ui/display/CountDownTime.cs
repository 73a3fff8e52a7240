namespace Tessaroon.Client;

/// <summary>Counts seconds down with a pulse, a larger one for the last three, and hides at 0.</summary>
public sealed class CountDownTime : Component
{
    private const int Urgent = 3;

    public int times = 60;
    public Vector2 normalFont = Vector2.One;

    [Child("Text")] public readonly Text cdText = null!;
    public Vector2 bigFont = new(1.8f);
    public float scaleTime = 0.3f;
    public float intervalTime = 0.4f;

    private Tween? pulse;

    public void SetTime(int seconds)
    {
        times = seconds;
        cdText.Value = $"{seconds}";
    }

    public void Scale()
    {
        var label = cdText.Transform;
        var isUrgent = times <= Urgent;
        pulse?.Kill();
        cdText.Value = $"{times}";
        label.Scale = isUrgent ? bigFont : Vector2.One;
        pulse = new Sequence(this)
            .Append(label.ScaleTo(isUrgent ? 3 : 1.5f, scaleTime))
            .Wait(intervalTime)
            .Append(label.ScaleTo(isUrgent ? bigFont : normalFont, scaleTime));
        if (--times < 0)
        {
            Enabled = false;
            SceneObject.Active = false;
        }
    }

    protected override void OnEnable()
    {
        CallLater(1, Scale, repeatEvery: 1);
        Scale();
    }

    protected override void OnDisable() => CancelCalls();
}
