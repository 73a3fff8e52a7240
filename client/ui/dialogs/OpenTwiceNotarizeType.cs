namespace Tessaroon.Client;

/// <summary>Which buttons the general confirmation window shows.</summary>
public enum OpenTwiceNotarizeType
{
    TwoButtonNormal = 0,
    TwoButtonNormal_Blue = 1,
    TwoButton_Ok_Cancel = 2,
    OneOK = 3,
}
