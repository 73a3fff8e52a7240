namespace Tessaroon.Client;

/// <summary>A crowd that changes only when it is opened, and that nobody leaves for a higher City Hall.</summary>
public sealed class HomeMonsterMgr(SceneObject container) : PersonCrowd(container)
{
    protected override bool Belongs(ConfPersonPath row, int level) => level >= row.strongholdLv;
}
