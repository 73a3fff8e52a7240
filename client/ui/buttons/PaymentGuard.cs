namespace Tessaroon.Client;

/// <summary>
/// For a button that pays, in a window that stays open meanwhile: keeps a second tap from paying again before the server has answered,
/// however slowly it comes. The cover over the screen does not, since any message lifts it, and <see cref="RepeatedTaps"/> ends with the run.
/// </summary>
public sealed class PaymentGuard
{
    private int? renewalsAtPayment;
    private object? run;

    /// <summary>
    /// False while a payment is under way; one that was lost does not count. Also false for the rest of the run of taps that has paid, even
    /// when its answer is here: the request would be dropped, and the guard would wait for ever.
    /// </summary>
    public bool Passes()
    {
        var renewals = LostRequests.Instance.Renewals;
        var current = Pointer.Clicking?.Run;
        if (renewalsAtPayment == renewals || (current is not null && current == run)) return false;
        renewalsAtPayment = renewals;
        run = current;
        return true;
    }

    /// <summary>When the answer has come, or the window begins anew.</summary>
    public void Release() => renewalsAtPayment = null;
}
