namespace Tessaroon.Client;

/// <summary>A window that fills the screen layer. The back key reaches it and never closes it.</summary>
public class UIScreen : UIWindow, IScreen
{
    private const float BattleShare = 0.592f, TallestBattle = 0.52f;

    public override bool IsAutoClose => false;

    public override void Show(Transform? parent)
    {
        base.Show(parent);
        if (!IsLoaded) return;
        var frame = ViewRoot!.Transform;
        if (Id == ScreenType.BATTLE_SCREEN) frame.Place(new(0.5f), new(0.5f), frame.Pivot, default, BattleSize());
        else frame.Stretch();
    }

    private static Vector2 BattleSize()
    {
        var shape = LayerManager.Instance.UIAspectRatioInfo;
        var height = shape.NowAspectRatioValue < TallestBattle ? shape.StandardResolution.X / TallestBattle : shape.NowResolution.Y;
        return new Vector2(shape.NowResolution.X, height) * BattleShare;
    }
}
