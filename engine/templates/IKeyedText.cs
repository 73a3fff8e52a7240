namespace Tessaroon.Engine;

/// <summary>The game's component that fills a text from a key. A template adds it to every text that is written <c>@key</c>.</summary>
public interface IKeyedText
{
    string Key { set; }
}
