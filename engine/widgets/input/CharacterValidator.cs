using System.Text;

namespace Tessaroon.Engine;

/// <summary>Tells whether a typed or pasted character may enter a field that holds the given text so far.</summary>
public delegate bool CharacterValidator(string before, Rune character);
