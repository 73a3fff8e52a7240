namespace Tessaroon.Client;

/// <summary>Makes the <see cref="SortMenu"/> beside it offer the four orders of heroes.</summary>
public sealed class HeroOrderMenu : Component
{
    private static readonly string[] Names = ["hero_order_power", "army_sort_element", "army_sort_name", "hero_order_class"];

    private SortMenu? menu;

    [NotCopied] public HeroListSortType Order { get; private set; }

    /// <summary>Hears the player's choice. There is one listener, so a new owner replaces the old one.</summary>
    [NotCopied] public Action<HeroListSortType>? Chosen { get; set; }

    /// <summary>Names this order and closes the menu; nobody is told.</summary>
    public void Show(HeroListSortType order)
    {
        if (menu is null)
        {
            menu = Get<SortMenu>()!;
            menu.Offer(Names, Choose);
        }

        Order = order;
        menu.Show((int)order);
    }

    private void Choose(int index)
    {
        Show((HeroListSortType)index);
        EventHelper.Do(Chosen, Order);
    }
}
