namespace Tessaroon.Rules;

/// <summary>The <c>errorCode</c> of <c>SCUseGiftCode</c>. The text of each is <c>use_code_gift_tip_</c> with its number.</summary>
public enum GiftCodeRefusal
{
    Unknown = 1,
    Used = 2,

    // This server knows no codes that end or begin, and counts no tries.
    RunOut = 3,
    TooEarly = 4,
    TooManyTries = 5,
}
