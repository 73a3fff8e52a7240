namespace Tessaroon.Client;

/// <summary>Lists the handbooks of all classes with what the player has of each.</summary>
public sealed class TalentItemTipsScript : TipBubble
{
    [Child("Books")] private readonly Transform itemParentTf = null!;
    [Child("Book")] private readonly SceneObject itemGo = null!;

    public void OnOpen(Vector2 point)
    {
        var books = ConfClass.array.Select(row => ConfItem.Get(row.classItemId)).OfType<ConfItem>().Distinct();
        foreach (var (index, book) in books.Index())
        {
            var row = index < itemParentTf.ChildCount ? itemParentTf.Children[index].SceneObject : itemGo.Copy(itemParentTf);
            row.Active = true;
            row.Get<HandbookRow>()!.Show(book);
        }

        Leaning = 1;
        PopUpAtWorld(point);
    }
}
