namespace Tessaroon.Client;

/// <summary>What a <see cref="ChangeRow"/> shows.</summary>
public readonly record struct ValueChange(Sprite? Icon, string TitleKey, int Before, int After, string Unit = "");
