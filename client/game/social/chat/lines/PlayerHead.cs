namespace Tessaroon.Client;

/// <summary>Another player's face on its background, with the pin and the level, if it is known.</summary>
public sealed class PlayerHead : Component
{
    public Image mIcon = null!;
    public Image mBg = null!;
    public Image Ring = null!;
    public Image mPin = null!;
    public Text mLvText = null!;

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
