namespace Tessaroon.Client;

/// <summary>Stands where a store would ask for money. The player pays or goes back.</summary>
public sealed class TestStorePage : StandInPage
{
    [Child("Sheet/Goods")] private readonly Text goods = null!;
    [Child("Sheet/Pay")] private readonly GameButton pay = null!;
    [Child("Sheet/Pay/Face/Text")] private readonly Text price = null!;
    [Child("Sheet/Cancel")] private readonly GameButton cancel = null!;
    private readonly QuestionGuard guard = new();
    private Action cancelled = null!;

    internal static void Show(string goods, string price, Action paid, Action failed, Action cancelled)
    {
        if (Make<TestStorePage>("Shell/TestStore") is not { } page)
        {
            failed();
            return;
        }

        page.goods.Value = goods;
        page.price.Value = GameText.Of("platform_till_pay", price);
        page.cancelled = cancelled;
        page.guard.Arm();
        page.EndWith(page.pay, paid);
        page.EndWith(page.cancel, cancelled);
    }

    protected override void Leave() => End(cancelled);

    // The second half of a double tap on a price may land on either.
    private void EndWith(GameButton button, Action answer) => button.Clicked += () =>
    {
        if (guard.Passes()) End(answer);
    };
}
