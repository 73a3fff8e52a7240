namespace Tessaroon.Client;

/// <summary>The tutorial's progress, which the server keeps as JSON.</summary>
public sealed class ClientSet
{
    public int GuideId { get; set; }
    public List<int> CompleteAccwizList { get; set; } = [];
}
