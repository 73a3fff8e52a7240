namespace Tessaroon.Client;

/// <summary>A cleared token on its way to a hero. Its attack item gives the height; this bends and smooths the way.</summary>
public sealed class RisingToken : Component
{
    private const float WorldUnitsPerSecond = 5.6f;

    [Child("Body")] private readonly Transform body = null!;
    [Child("Body/Glow")] private readonly Image glow = null!;
    [Child("Body/Face")] private readonly Image face = null!;

    private CommonAttackItemHotProxy item = null!;
    private Vector2 from, to;

    /// <summary>Answers about how long it will fly. Without a goal it only drifts up and fades.</summary>
    public float Launch(Tile tile, Transform? goal)
    {
        from = Transform.WorldPosition;
        to = goal?.WorldPosition ?? from + new Vector2(0, 0.5f);
        glow.Colour = FightKit.ColourOf((int)tile).WithAlpha(goal is null ? 0 : 1);
        face.Colour = Colour.White.WithAlpha(goal is null ? 0.5f : 1);
        face.Sprite = FightKit.PictureOf(tile);
        item.hasTarget = goal is not null;
        item.matchTopPosY = float.MinValue;
        item.bindData = goal;

        // An end height of exactly 0 would mean none.
        var height = to.Y == 0 ? 0.001f : to.Y;
        if (goal is null) item.PlayMoveAnim(0.02f, 0.001f, height);
        else item.PlayMoveAnim(0.04f, 0.02f, height);
        Place();
        return goal is null ? float.MaxValue : ((to.Y - from.Y) / WorldUnitsPerSecond) + 0.03f;
    }

    protected override void OnAwake()
    {
        item = Get<CommonAttackItemHotProxy>()!;
        (item.troopImage1, item.troopImage2) = (glow, face);
        item.OnArrived = Arrive;
    }

    protected override void OnLateFrame() => Place();

    private void Place()
    {
        var height = Transform.WorldPosition.Y + (item.NextRise * Math.Clamp((Time.Now - Time.FixedNow) / Time.FixedStep, 0, 1));
        var share = Math.Clamp((height - from.Y) / (to.Y - from.Y), 0, 1);
        body.WorldPosition = new(float.Lerp(from.X, to.X, Ease.Smooth.At(share)), float.Lerp(from.Y, to.Y, share));
        body.Scale = new(float.Lerp(1, 0.45f, share));
    }

    private void Arrive()
    {
        item.Locked = true;
        (item.bindData as Transform)?.Bump(1.18f);
        SceneObject.Active = false;
    }
}
