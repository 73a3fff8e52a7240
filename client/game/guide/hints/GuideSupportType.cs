namespace Tessaroon.Client;

/// <summary>The kinds of hints for a player who hesitates: the keys of <see cref="ConfGuideSupport"/>.</summary>
public enum GuideSupportType
{
    None = 0,
    Slot = 1,
}
