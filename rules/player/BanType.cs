namespace Tessaroon.Rules;

/// <summary>What a ban forbids: the <c>banType</c> of a <see cref="DBaninfo"/>.</summary>
public enum BanType
{
    ACCOUNT = 1,
    CHAT = 2,
    CHARGE = 3,
    RANK = 4,
}
