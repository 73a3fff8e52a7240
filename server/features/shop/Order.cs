namespace Tessaroon.Server;

/// <summary>One purchase for money, from the request to the word that the player has got it.</summary>
internal sealed class Order
{
    public string Id { get; set; } = "";

    public int Pack { get; set; }

    public bool IsPaid { get; set; }

    /// <summary>The client has been sent the message that shows the goods.</summary>
    public bool IsTold { get; set; }
}
