namespace Tessaroon.Client;

/// <summary>
/// For a button that pays: keeps a second tap from paying again before the server has answered, however slowly it comes.
/// The cover over the screen does not, since any message lifts it.
/// </summary>
public sealed class PaymentGuard
{
    private int? renewalsAtPayment;

    /// <summary>False while a payment is under way; one that was lost does not count. The rest of a run of taps that has paid does nothing.</summary>
    public bool Passes()
    {
        var renewals = LostRequests.Instance.Renewals;
        if (renewalsAtPayment == renewals) return false;
        renewalsAtPayment = renewals;
        Pointer.EndRun();
        return true;
    }

    /// <summary>As <see cref="Passes"/>, but says so when nothing is paid, as the window that asked may have closed with the tap.</summary>
    public bool PassesOrTells()
    {
        if (Passes()) return true;
        TipManager.Instance.ShowErrorTip("refusal_not_now");
        return false;
    }

    /// <summary>When the answer has come, or the window begins anew.</summary>
    public void Release() => renewalsAtPayment = null;
}
