/*
 * Steps through a list of sprites while IsPlaying is set. Play, PlayReverse, Pause and Resume only
 * set flags; OnFrame gathers the time and hands the next index to Show, which changes the picture.
 * Resume keeps the last direction, whereas Play sets it forward.
 */
namespace Tessaroon.Client;

/// <summary>Shows pictures one after another on its image, each at its own size.</summary>
public sealed class UIImageAnimation : Component
{
    public float FPS = 6;
    public List<Sprite> SpriteFrames = [];
    public bool IsPlaying;
    public bool Foward = true;
    public bool AutoPlay;
    public bool Loop;

    private int frame;
    private float waited;

    public int FrameCount => SpriteFrames.Count;

    public void Play()
    {
        IsPlaying = true;
        Foward = true;
    }

    public void PlayReverse()
    {
        IsPlaying = true;
        Foward = false;
    }

    public void Pause() => IsPlaying = false;

    public void Resume() => IsPlaying = true;

    public void Stop()
    {
        Show(0);
        Pause();
    }

    public void Rewind()
    {
        Show(0);
        Play();
    }

    protected override void OnStart()
    {
        foreach (var picture in SpriteFrames) picture.Prepare();
        if (AutoPlay) Play();
    }

    protected override void OnFrame()
    {
        if (!IsPlaying || FrameCount == 0) return;
        waited += Time.Delta;
        // At 6 FPS a picture stays a little over 0.167 seconds. A slow frame still advances by one
        // picture only.
        if (waited <= 1 / FPS) return;
        waited = 0;
        var next = frame + (Foward ? 1 : -1);
        // With 5 pictures, -1 wraps to 4 and 5 wraps to 0; without Loop such a step pauses on the
        // current picture.
        if (Loop || (next >= 0 && next < FrameCount)) Show((next + FrameCount) % FrameCount);
        else Pause();
    }

    private void Show(int index)
    {
        frame = index;
        if (index >= FrameCount || Get<Image>() is not { } image) return;
        image.Sprite = SpriteFrames[index];
        image.SetNativeSize();
    }
}
