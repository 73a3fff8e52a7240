namespace Tessaroon.Rules;

/// <summary>The three kinds of <see cref="ConfHeadPhoto"/>, and how a frame and a pin travel in one number.</summary>
public static class AvatarParts
{
    public const int Frame = 1, Picture = 2, Pin = 3;
    public const int NoPin = 0;

    /// <summary>The <c>avatarSn</c> of a request that leaves the picture as it is.</summary>
    public const int SamePicture = 1;

    public static long Pack(int frame, int pin) => ((long)frame << 32) | ((long)pin << 48);

    public static int FrameOf(long avatarInfo) => (short)(avatarInfo >> 32);

    public static int PinOf(long avatarInfo) => (short)(avatarInfo >> 48);
}
