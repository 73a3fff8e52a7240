namespace Tessaroon.Server;

/// <summary>The requests for a new name and new looks. Changing them is free.</summary>
internal sealed class AppearanceFeature : IFeature
{
    public void Register(Registry on)
    {
        on.Request<CSChangeName>(Rename, refused: (_, code) => new SCChangeName { result = false, errorCode = code });
        on.Request<CSChangeAvatar>(Dress, refused: _ => new SCChangeAvatar { result = false });
    }

    private static void Rename(Player player, CSChangeName request)
    {
        Appearance.TakeName(player, request.name);
        player.Push(new SCChangeName { result = true });
        player.Did(new LooksChanged());
    }

    private static void Dress(Player player, CSChangeAvatar request)
    {
        player.RefuseWithout(PlayerAuthority.NICKNAME_AVATAR_CHANGE);
        if (request.avatarSn != AvatarParts.SamePicture) Appearance.TakePicture(player, request.avatarSn);
        if (request.avatarInfoSpecified)
        {
            Appearance.TakeFrame(player, AvatarParts.FrameOf(request.avatarInfo));
            Appearance.TakePin(player, AvatarParts.PinOf(request.avatarInfo));
        }

        player.Push(new SCChangeAvatar { result = true });
        player.Did(new LooksChanged());
    }
}
