namespace Tessaroon.Client;

/// <summary>Plays the bar on its object through a path of segments, using up the lists that it gets.</summary>
public sealed class SliderProgress : Component
{
    private const float ShortSeconds = 0.2f;

    public Text? Text_Value;
    public Text? Text_Level;
    public float TotalAnimTime = 1;

    private Tween? segment;
    private Tween? pop;

    private Slider Bar => field ??= Get<Slider>() ?? throw new InvalidOperationException($"{this} needs a slider");

    /// <summary>Fills the bar to each share in turn, from empty after the first.</summary>
    public void Play(List<float> path)
    {
        if (path.Count == 0) return;
        FillTo(path[0], ShortSeconds, share => Bar.Value = share, () =>
        {
            path.RemoveAt(0);
            if (path.Count > 0) Bar.Value = 0;
            Play(path);
        });
    }

    /// <summary>Counts to each value of the first path out of the same entry of the second, and shows the next level after each.</summary>
    public void Play(List<int> startPath, List<int> endPath, List<int> levelPath)
    {
        var seconds = TotalAnimTime / startPath.Count;
        Next();

        void Next()
        {
            if (startPath.Count == 0 || endPath.Count == 0) return;
            var value = startPath[0];
            var most = endPath[0];
            FillTo(most > 0 ? (float)value / most : 1, seconds, share => Show(share, (int)(share * most), most), () =>
            {
                startPath.RemoveAt(0);
                endPath.RemoveAt(0);
                Show(startPath.Count > 0 && endPath.Count > 0 ? 0 : Bar.Value, value, most);
                PopLevel(levelPath);
                Next();
            });
        }
    }

    public void Stop()
    {
        segment?.Kill();
        pop?.Kill();
        Text_Level?.Transform.Scale = Vector2.One;
    }

    private void FillTo(float share, float seconds, Action<float> write, Action then)
    {
        segment?.Kill();
        segment = Tweens.Value(this, Bar.Value, share, seconds, write).Eased(Ease.Linear).Then(then);
    }

    private void Show(float share, int value, int most)
    {
        Bar.Value = share;
        Text_Value?.Value = $"{value}/{most}";
    }

    private void PopLevel(List<int> levels)
    {
        if (levels.Count == 0 || Text_Level is not { } label) return;
        label.Value = $"{levels[0]}";
        levels.RemoveAt(0);
        pop?.Kill();
        pop = label.Transform.ScaleTo(1.5f, ShortSeconds).From(Vector2.One).Then(() => label.Transform.Scale = Vector2.One);
    }
}
