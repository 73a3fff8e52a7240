namespace Tessaroon.Client;

/// <summary>What a <see cref="ChangeRow"/> shows.</summary>
/// <param name="IsGain">False for a cost, whose rise is nothing to celebrate.</param>
public readonly record struct ValueChange(Sprite? Icon, string TitleKey, int Before, int After, string Unit = "", bool IsGain = true);
