namespace Tessaroon.Rules;

/// <summary>What is wrong with a player's name. The number is the <c>errorCode</c> of the server's answer.</summary>
public enum NameFault
{
    None = 0,
    TooShort = 1,
    TooLong = 2,
    Filtered = 3,
    ForbiddenSign = 4,
    Taken = 5,
}
