namespace Tessaroon.Client;

/// <summary>A new picture for the player.</summary>
public sealed class AvatarUIItem : UIItem
{
    [Uncalled]
    public int AvatarId => Id;

    public void FillData(int avatarId, long num, bool showEffect) =>
        Fill(RootType.HEADICON, avatarId, num, showEffect, num);

    protected override void OnClickButtonBg() => TipManager.Instance.HeadItemTips(Id, Position + new Vector2(0, 0.4f));
}
