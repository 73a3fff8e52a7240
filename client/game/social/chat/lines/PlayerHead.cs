namespace Tessaroon.Client;

/// <summary>Another player's face on its background, with the pin and the level, if it is known.</summary>
public sealed class PlayerHead : Component
{
    [Child("Ground/Face")] private readonly Image mIcon = null!;
    [Child("Ground")] private readonly Image mBg = null!;
    [Child("Frame")] private readonly Image ring = null!;
    [Child("Pin")] private readonly Image mPin = null!;
    [Child("Level/Text")] private readonly Text mLvText = null!;

    public void Show(string? imageId, long avatarInfo, int level)
    {
        CommonUtil.SetPlayerBg(mBg, avatarInfo);
        ring.Sprite = CommonUtil.HeadRing(PlayerAvatarModel.BackgroundOf(avatarInfo));
        CommonUtil.SetPlayerPin(mPin, avatarInfo);
        CommonUtil.GetPlayerIcon(mIcon, imageId);
        mLvText.Value = $"{level}";
        mLvText.Transform.Parent!.SceneObject.Active = level > 0;

        // The background is also the mask of the face, so it stays on for a player who has none.
        mBg.SceneObject.Active = true;
    }
}
