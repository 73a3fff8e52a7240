namespace Tessaroon.Client;

/// <summary>Another player's face on its background, with the pin and the level, if it is known.</summary>
public sealed class PlayerHead : Component
{
    public Image mIcon { get; set; } = null!;
    public Image mBg { get; set; } = null!;
    public Image Ring { get; set; } = null!;
    public Image mPin { get; set; } = null!;
    public Text mLvText { get; set; } = null!;

    public void Show(string? imageId, long avatarInfo, int level)
    {
        CommonUtil.SetPlayerBg(mBg, avatarInfo);
        Ring.Sprite = CommonUtil.HeadRing(PlayerAvatarModel.BackgroundOf(avatarInfo));
        CommonUtil.SetPlayerPin(mPin, avatarInfo);
        CommonUtil.GetPlayerIcon(mIcon, imageId);
        mLvText.Value = $"{level}";
        mLvText.Transform.Parent!.SceneObject.Active = level > 0;

        // The background is also the mask of the face, so it stays on for a player who has none.
        mBg.SceneObject.Active = true;
    }
}
