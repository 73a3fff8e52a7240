namespace Tessaroon.Client.Tests;

public sealed class TalentTreeTests : ClientTest
{
    [Fact]
    public void A_tree_follows_its_table_when_that_is_loaded_again()
    {
        ConfTalentGrid.Table.Fill([new ConfTalentGrid { sn = 1, talentGridId = 7, row = 1 }]);
        Assert.Equal([0], TalentModel.Instance.GetTreeData(7)!.GetTreeRowNodeList(1));

        ConfTalentGrid.Table.Fill(
        [
            new ConfTalentGrid { sn = 1, talentGridId = 7, row = 1, column = 1 },
            new ConfTalentGrid { sn = 2, talentGridId = 7, row = 1, column = 2 },
        ]);
        Assert.Equal([1, 2], TalentModel.Instance.GetTreeData(7)!.GetTreeRowNodeList(1));
    }
}
