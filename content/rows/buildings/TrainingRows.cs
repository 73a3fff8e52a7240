namespace Tessaroon.Rows;

/// <summary>The classes of the Training Camp, and what a hero in charge of a building adds.</summary>
internal sealed class TrainingRows : RowSet
{
    protected override void Write()
    {
        // The last row has to carry the highest level: the list of classes takes its end from there.
        Class(1, level: 1, research: (20, 5), unit: (30, 2, 60), gems: 1, [700, 280, 20, 0, 0], ("Try-Out Day", "Schnuppertag"),
            ("Quick and plain. Everybody gets to hold the pan.", "Schnell und schlicht. Jeder darf mal die Pfanne halten."));
        Class(2, level: 4, research: (1000, 900), unit: (250, 3, 300), gems: 2, [450, 420, 120, 10, 0], ("Evening Class", "Abendkurs"),
            ("Brings fine heroes now and then. Held in the morning.", "Bringt ab und zu feine Helden. Findet morgens statt."));
        Class(3, level: 8, research: (7000, 7200), unit: (1500, 4, 900), gems: 5, [200, 500, 250, 45, 5], ("Apprenticeship", "Lehre"),
            ("Often fine, sometimes rare. Sweeping comes first.", "Oft fein, manchmal selten. Zuerst wird gefegt."));
        Class(4, level: 12, research: (25_000, 21_600), unit: (3000, 5, 1800), gems: 10, [0, 500, 380, 100, 20],
            ("Master Class", "Meisterkurs"), ("Nobody plain, and with luck somebody dreamlike.", "Nie schlicht, mit Glück traumhaft."));

        for (var stars = 1; stars <= 5; stars++)
        {
            foreach (var element in ElementIds.All) Add(InCharge(stars, element));
        }
    }

    private static ConfHeroFunction InCharge(int stars, int element) => new()
    {
        sn = (stars * 10) + element,
        star = stars,
        relation = element,
        makeFood = 500 * stars,
        costFood = 300 * stars,
        saveSecond = 5 * stars,
        starWeight = [0, 0, 10 * stars, 0, 0],
        colorWeight = [.. ElementIds.All.Select(each => each == element ? 10 * stars : 1)],
    };

    private void Class(
        int sn, int level, (int Bread, int Seconds) research, (int Bread, int People, int Seconds) unit, int gems, int[] thousandthsByStars,
        Words name, Words description) => Add(new ConfTrainningFormula
        {
            sn = sn,
            trainLevel = level,
            trainningIcon = $"Class{sn}",
            trainningName = Text($"trainningformula_{sn}_trainningname", name),
            trainningDesc = Text($"trainningformula_{sn}_trainningdesc", description),
            researchResource = ResourceIds.Bread,
            researchCost = research.Bread,
            researchCostTime = research.Seconds,
            researchSkipCost = BuildingStep.GemsToSkip(research.Seconds),
            produce1Resource = ResourceIds.Bread,
            produce1ResourceNum = unit.Bread,
            produce2Resource = ResourceIds.People,
            produce2ResourceNum = unit.People,
            produceCostTime = unit.Seconds,
            produceSkipCost = gems,
            starWeught = thousandthsByStars,
        });
}
