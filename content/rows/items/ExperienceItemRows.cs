namespace Tessaroon.Rows;

/// <summary>Diaries that teach a hero of one element. Nothing drops them.</summary>
internal sealed class ExperienceItemRows : RowSet
{
    protected override void Write()
    {
        var name = Text("contractexp_name", "Diary", "Tagebuch");
        var words = Text("contractexp_dec", "Old adventures. A hero learns from them.", "Alte Abenteuer. Ein Held lernt daraus.");
        foreach (var element in ElementIds.All)
        {
            for (var stars = 1; stars <= 5; stars++)
            {
                var sn = 20_000 + (element * 10) + stars;
                Add(new ConfContractExp { sn = sn, name = name, dec = words, icon = $"Books{stars}", star = stars, color = element });
            }
        }
    }
}
