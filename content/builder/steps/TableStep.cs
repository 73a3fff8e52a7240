using System.Security.Cryptography;
using System.Text;
using System.Xml.Linq;
using Tessaroon.Config;
using Tessaroon.Rows;

namespace Tessaroon.Builder;

/// <summary>Writes the files of all tables into the packaged folder, and a list of their sums, which betray a damaged one.</summary>
public sealed class TableStep : IBuildStep
{
    public IEnumerable<Job> Jobs(string sources) => [new("tables", Write)];

    private static void Write(Output output)
    {
        var list = new XElement("FileList");
        foreach (var (name, bytes) in GameRows.Shipped.Files())
        {
            output.Save($"{TableFile.Folder}/{name}", bytes);
            var sum = Convert.ToHexString(MD5.HashData(bytes));
            list.Add(new XElement("file", new XAttribute("filename", name), new XAttribute("md5", sum), new XAttribute("size", bytes.Length)));
        }

        output.Save($"{TableFile.Folder}/{TableFile.ListName}", Encoding.UTF8.GetBytes(list.ToString()));
    }
}
