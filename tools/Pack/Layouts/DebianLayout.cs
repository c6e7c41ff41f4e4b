namespace Lumaren.Pack.Layouts;

/// <summary>For Debian and its relatives: installed for everybody, with an entry in the menu.</summary>
internal static class DebianLayout
{
    /// <summary>
    /// Without a leading slash, because paths in a package are relative; texts that name the
    /// installed place put "/" before it.
    /// </summary>
    private const string Home = "usr/lib/lumaren";

    /// <summary>
    /// The blank last line gives the text its final line break, which a raw string would otherwise
    /// lack.
    /// </summary>
    public const string MenuEntry = $"""
        [Desktop Entry]
        Type=Application
        Name=Lumaren
        Comment=Send the nurse from shelf to machine to bed before your patients lose patience
        Comment[de]=Schick die Schwester von Regal zu Maschine zu Bett, bevor deine Patienten die Geduld verlieren
        Comment[es]=Lleva a la enfermera del estante a la máquina y a la cama antes de que tus pacientes pierdan la paciencia
        Comment[fr]=Envoie l’infirmière de l’étagère à la machine et au lit avant que tes patients perdent patience
        Comment[it]=Manda l’infermiera dallo scaffale agli apparecchi e ai letti prima che i pazienti perdano la pazienza
        Comment[ja]=患者さんが待ちきれなくなる前に、棚から機械、そしてベッドへ
        Comment[pl]=Wyślij pielęgniarkę od półki do maszyny i do łóżka, zanim pacjenci stracą cierpliwość
        Comment[pt]=Mande a enfermeira da estante à máquina e à cama antes que os pacientes percam a paciência
        Exec=/{Home}/Lumaren
        Icon=lumaren
        Terminal=false
        Categories=Game;Simulation;

        """;

    /// <summary>
    /// Expects paths as FolderLayout makes them: "game/Lumaren.dll" becomes
    /// "usr/lib/lumaren/game/Lumaren.dll", and the program lands where Exec looks for it.
    /// </summary>
    public static IEnumerable<PackedFile> Of(IEnumerable<PackedFile> folder, byte[] emblem) =>
    [
        .. folder.Select(static file => file.Below(Home)),
        new PackedFile("usr/share/applications/lumaren.desktop", MenuEntry),
        new PackedFile("usr/share/icons/hicolor/256x256/apps/lumaren.png", emblem),
        new PackedFile("usr/share/doc/lumaren/copyright", $"The licences of all fonts and libraries are in /{Home}/game/licences.\n"),
    ];

    /// <summary>What the system is told before it installs the game: also what the game loads only while it runs.</summary>
    public static string Control(string version, long size) => $"""
        Package: lumaren
        Version: {version}
        Architecture: amd64
        Maintainer: The makers of Lumaren
        Installed-Size: {(size + 1023) / 1024}
        Depends: libc6, libgcc-s1, libstdc++6, libssl3t64 | libssl3, libgl1, libx11-6, libxext6, libxcursor1, libxi6, libxrandr2, libnotify-bin, xdg-utils
        Section: games
        Priority: optional
        Description: hospital game
         Send the nurse from shelf to machine to bed before your patients lose patience.

        """;
}
