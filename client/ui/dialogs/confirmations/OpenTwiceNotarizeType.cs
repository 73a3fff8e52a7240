namespace Tessaroon.Client;

/// <summary>The buttons of the general confirmation.</summary>
public enum OpenTwiceNotarizeType
{
    TwoButtonNormal = 0,
    TwoButtonNormal_Blue = 1,

    /// <summary>Cancelling stands on the right.</summary>
    TwoButton_Ok_Cancel = 2,
    OneOK = 3,
}
