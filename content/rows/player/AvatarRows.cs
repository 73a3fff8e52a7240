namespace Tessaroon.Rows;

/// <summary>The faces and backgrounds that every player may choose from.</summary>
internal sealed class AvatarRows : RowSet
{
    private const int Background = 1;
    private const int Portrait = 2;
    private const int ForEverybody = 1;

    protected override void Write()
    {
        // The naming window skips the first row and offers the next six, so one background stands before the faces.
        BackgroundOf(ElementIds.Fire);
        foreach (var (index, hero) in Hero.All.OrderBy(hero => hero.Id != HeroIds.Basko).ThenBy(hero => hero.Stars).Index())
        {
            Add(new ConfHeadPhoto { sn = 201 + index, type = Portrait, name = hero.NameKey, image = hero.Art, ownType = ForEverybody });
        }

        foreach (var element in ElementIds.All.Skip(1))
        {
            BackgroundOf(element);
        }
    }

    private void BackgroundOf(int element) => Add(new ConfHeadPhoto
    {
        sn = 100 + element,
        type = Background,
        name = ElementRows.NameKey(element),
        image = $"Ground{ElementRows.Art(element)}",
        ownType = ForEverybody,
    });
}
