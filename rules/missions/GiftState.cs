namespace Tessaroon.Rules;

/// <summary>The <c>state</c> of a sign-in gift in <see cref="DNewPlayerGiftInfo"/>.</summary>
public enum GiftState
{
    Waiting = 0,
    Ready = 1,
    Taken = 2,
}
