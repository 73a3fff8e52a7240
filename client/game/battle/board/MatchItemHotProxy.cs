namespace Tessaroon.Client;

/// <summary>One piece on the board: its type, its cell and its fall.</summary>
public sealed partial class MatchItemHotProxy : Component
{
    private float during, startTimer, startX, startY, endY;

    public SysModelHotProxy sysModel => SysModelHotProxy.Instance;

    [NotCopied] public object? bindData { get; set; }

    /// <summary>Pieces match when this is equal.</summary>
    public int _Type { get; set; }

    public int OrderX { get; set; }
    public int OrderY { get; set; }

    /// <summary>Above 1 the piece shows its marker.</summary>
    public int Level { get; set; }

    public SceneObject? baoshiObj { get; set; }

    /// <summary>The piece's <see cref="Tile"/>; below 0 while it is off the board.</summary>
    public int _type { get; set; }

    public Transform selfRect => Transform;
    public bool showMoveAnim { get; private set; }

    public void StartMoveAnim(float startX, float startY, float endY, float during)
    {
        this.startX = startX;
        this.startY = startY;
        this.endY = endY;
        this.during = during;
        startTimer = -1;
        showMoveAnim = true;
    }

    protected override void OnFrame()
    {
        if (Level > 1 && baoshiObj is { } marker)
        {
            marker.Active = SceneObject.Active && _type >= 0;
            marker.Transform.WorldPosition = Transform.WorldPosition;
        }

        if (showMoveAnim) Fall();
    }

    private void Fall()
    {
        if (startTimer < 0) startTimer = Time.Now;
        var elapsed = Time.Now - startTimer;
        showMoveAnim = elapsed <= during && during > 0;
        var share = showMoveAnim ? Math.Max(0, elapsed / during) : 1;
        selfRect.LocalPosition = new(startX, float.Lerp(startY, endY, share * (2 - share)));
    }
}
