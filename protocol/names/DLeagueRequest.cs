using Tessaroon.Protocol;

namespace msg;

public sealed partial class DLeagueRequest
{
    private FilteredText filteredName;

    /// <summary><see cref="name"/> without size and style tags.</summary>
    public string? Name => filteredName.Of(name);
}
