namespace Tessaroon.Client;

/// <summary>Asks whether to pay a missing resource with gems.</summary>
public sealed class Window_TwiceTokenConfirmForConstrustScript
{
    /// <summary>The resource, the price of what is missing, what a yes does, and the whole amount needed.</summary>
    public record struct Param(int ConfGameResourceSn = 0, int NeedGemNum = 0, Action? ac = null, int NeedTokenNum = 0, Action? ac2 = null);
}
