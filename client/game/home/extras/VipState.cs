namespace Tessaroon.Client;

/// <summary>Where a membership stands.</summary>
public enum VipState
{
    None = 0,
    Vip = 1,

    /// <summary>It ends soon.</summary>
    VipInvalid = 2,

    /// <summary>It has ended a short while ago.</summary>
    VipInvalided = 3,
}
