/*
 * Offers one method without parameters for each of four sort orders, all going through Sort.
 */
namespace Tessaroon.Client;

public sealed partial class Window_HeroSelect
{
    public void sortByPower() => Sort(HeroListSortType.Power);

    public void sortByElement() => Sort(HeroListSortType.Element);

    public void sortByName() => Sort(HeroListSortType.Name);

    public void sortByClass() => Sort(HeroListSortType.Class);
}
