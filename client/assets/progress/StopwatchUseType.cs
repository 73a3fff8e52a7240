namespace Tessaroon.Client;

/// <summary>How much of a frame a piece of loading may take.</summary>
public enum StopwatchUseType
{
    OneFrame,
    TwoThirdOfTheFrame,
    HalfTheFrame,
    OneThirdOfTheFrame,
    OneFiveOfTheFrame,
}
