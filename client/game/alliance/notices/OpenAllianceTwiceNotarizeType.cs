namespace Tessaroon.Client;

/// <summary>The buttons of the alliance's confirmation.</summary>
public enum OpenAllianceTwiceNotarizeType
{
    TwoButton = 0,
    TwoButton_Blue = 1,
    OneOK = 2,
}
