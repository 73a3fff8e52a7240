namespace Tessaroon.Client;

/// <summary>The kinds of pop-up; the smallest number is shown first.</summary>
public enum MessageQueueType
{
    VipPast = 600,
    VipRenew = 610,
    Invite = 750,
    Rate = 1000,
}
