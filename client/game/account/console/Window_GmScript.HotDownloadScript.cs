using System.Collections;
using System.Net;
using System.Security.Cryptography;

namespace Tessaroon.Client;

public sealed partial class Window_GmScript
{
    /// <summary>Fetches a development patch over HTTPS and holds it against the digest beside it. The game never loads that file.</summary>
    public sealed class HotDownloadScript
    {
        private const string FileName = "DyncDll.dll", AddressKey = "HotFixDllAddress";

        [Child("InputField_Order")] private readonly TextInput inputField = null!;
        [Child("HotDownload_StatusText")] private readonly Text statusText = null!;
        [Child("GameButton_HotDownloadClosed")] private readonly GameButton close = null!;
        [Child("GameButton_Ok")] private readonly GameButton ok = null!;

        private readonly SceneObject panel;

        public HotDownloadScript(SceneObject panel)
        {
            this.panel = panel;
            panel.Bind(this);
            close.Clicked += () => panel.Active = false;
            ok.Clicked += OnConfrim;
            inputField.Value = Settings.GetText(AddressKey);
            panel.Active = false;
        }

        private static string FilePath => Path.Combine(Host.Current.DataFolder, FileName);

        /// <summary>An HTTPS address as it is, or that of the patch on a bare IPv4 host. Null for anything else.</summary>
        public static string? AddressOf(string typed)
        {
            var text = typed.Trim();
            if (Http.TryParseAddress(text, out var address)) return address.Scheme == Uri.UriSchemeHttps ? text : null;
            return text.Count('.') == 3 && IPEndPoint.TryParse(text, out _) ? $"https://{text}/{FileName}" : null;
        }

        public static void DeletePatch()
        {
            var exists = File.Exists(FilePath);
            File.Delete(FilePath);
            Tell(exists ? "清除成功" : "没有发现热更代码");
        }

        public void Show() => panel.Active = true;

        public void OnConfrim() => RunTimer.Instance.StartRoutine(DowmloadImp(inputField.Value));

        private static void Tell(string text) => Window_TwiceNotarizeScript.Tell("", text, okKey: "确认");

        private IEnumerator DowmloadImp(string typed)
        {
            if (AddressOf(typed) is not { } address)
            {
                Report("Give an https address or an IPv4 number.");
                yield break;
            }

            var patch = Http.Get(RunTimer.Instance, address);
            var digest = Http.Get(RunTimer.Instance, $"{address}.sha256");
            while (!patch.IsDone || !digest.IsDone)
            {
                Report($"{patch.Progress:P1}");
                yield return Wait.NextFrame;
            }

            var hash = Convert.ToHexString(SHA256.HashData(patch.Body));
            if (Array.Find([patch, digest], call => !call.Succeeded) is { } failed) Report(Markup.Escape(failed.Failure));
            else if (!digest.Text.StartsWith(hash, StringComparison.OrdinalIgnoreCase)) Report("The file does not match its digest.");
            else Store(typed, patch.Body);
        }

        private void Store(string typed, byte[] patch)
        {
            Settings.Set(AddressKey, typed);
            SafeFile.Write(FilePath, patch);
            Log.Info($"[Window_Gm] download hot script stream{FileName} dll.length:{patch.Length} dirpath:{Host.Current.DataFolder}");
            Report("下载完成!");
            Tell($"下载完成,路径 {Markup.Escape(FilePath)}");
        }

        private void Report(string status)
        {
            if (statusText.IsAlive) statusText.Value = status;
        }
    }
}
