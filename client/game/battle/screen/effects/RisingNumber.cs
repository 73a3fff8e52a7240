namespace Tessaroon.Client;

/// <summary>A number that rises over a fighter, with a word about it.</summary>
public sealed class RisingNumber : Component
{
    [Child("Amount")] private readonly Text amount = null!;
    [Child("Word")] private readonly Text word = null!;

    public void Write(string number, string about, Colour colour)
    {
        amount.Value = number;
        amount.Colour = colour;
        word.Value = about;
    }
}
