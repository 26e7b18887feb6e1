/*
 * Checks how CResScript2 reads resource scripts, either plain XML or the form marked by a magic
 * attribute, and how it refuses broken ones. The Load helpers serve the bytes as file x from
 * memory and return the script along with the result, so that its error can be read after a
 * failure. Tree then writes the objects as name, ID and children in brackets, which makes a whole
 * tree comparable as one text.
 */
using System.Text;
using basetools;

namespace Client.Tests.BaseToolsLib;

public class ResourceScriptTests
{
    static (bool, CResScript2) Load(byte[] file)
    {
        // Plain XML gets its IDs counted up from this 10 in document order, as in
        // A10(B11(),C12()).
        var script = new CResScript2(10);
        return (script.LoadResScript("x", new MemoryFiles { ["x"] = file }), script);
    }

    static (bool, CResScript2) Load(string xml) => Load(Encoding.UTF8.GetBytes(xml));

    static string Tree(IResObject2 o) =>
        o.GetObjectName() + o.GetID() + "(" + string.Join(",", Enumerable.Range(0, o.GetSubObjectCount()).Select(i => Tree(o.GetSubObjectByIndex(i)))) + ")";

    /// <summary>
    /// In plain XML _r_nid_ is neither used as the ID nor kept as a property. In the marked form it
    /// gives the ID, which must be unique and no higher than maxobjid, and _r_nname_ gives the
    /// name; the object without a name is missing from the tree.
    /// </summary>
    [Theory]
    [InlineData("<A><B/><!-- skipped --><C _r_nid_='7' n=' 42 '/></A>", "A10(B11(),C12())", "")]
    [InlineData("<?xml version='1.0' encoding='gb2312'?><A/>", "A10()", "")]
    [InlineData("<x magic='qm382' maxobjid='9'><o _r_nname_='A' _r_nid_='5'><o _r_nname_='B' _r_nid_='6'/><!-- ends --><o _r_nid_='7'/></o></x>", "A5(B6())", "")]
    [InlineData("<x magic='qm382'><!-- first --><o _r_nid_='5'/></x>", null, "RootElement 结点为null, 脚本文件已经损坏. 如果不是手工编辑文件, 请联系开发人员.")]
    [InlineData("<x magic='qm382' maxobjid='9'><o _r_nid_='5'><o _r_nid_='5'/></o></x>", null, "注册结点时发现重复的ObjID: 5")]
    [InlineData("<x magic='qm382' maxobjid='8'><o _r_nid_='9'/></x>", null, "注册结点时ID产生异常,  ObjID: 9     MaxObjID:8 ")]
    [InlineData("<x magic='qm382' maxobjid='many'><o _r_nid_='9'/></x>", null, "'many' of the attribute maxobjid in x is not a whole number")]
    public void Both_forms_become_a_tree(string xml, string tree, string error)
    {
        (bool loaded, CResScript2 script) = Load(xml);
        Assert.Equal((tree is not null, error), (loaded, script.GetLastError()));
        if (tree is null) return;
        Assert.Equal(tree, Tree(script.GetResObjectRoot()));
        // Only the first case has a C: its ' 42 ' is read as a number despite the blanks.
        if (script.GetResObjectRoot().GetSubObjectByName("C") is { } c) Assert.Equal((42, "none"), (c.GetPropertyInt("n", 0), c.GetPropertyString("_r_nid_", "none")));
    }

    [Fact]
    public void A_scrambled_file_reads_like_a_plain_one()
    {
        Settings.Use("res_script_key_word", "5a17c0de");
        byte[] scrambled = CResScriptFileEncrypt.Encrypt(Encoding.UTF8.GetBytes("<Root><Child/></Root>"), "5a17c0de");
        Assert.Equal("Root10(Child11())", Tree(Load(scrambled).Item2.GetResObjectRoot()));
        (bool loaded, CResScript2 script) = Load(scrambled[..^1]);
        Assert.Equal((false, "解密文件时发生错误.   file:x"), (loaded, script.GetLastError()));
        // This changes the array itself, so it has to come after the loads that need the intact
        // bytes.
        scrambled[25] = 255;
        Assert.False(Load(scrambled).Item1);
        // A tree 100000 levels deep must be refused with a result, since a stack overflow in .NET
        // cannot be caught and would end the whole test run.
        Assert.False(Load(string.Concat(Enumerable.Repeat("<a>", 100000)) + string.Concat(Enumerable.Repeat("</a>", 100000))).Item1);
        // A document type with an external entity is refused as a whole, so no other file's text
        // gets into the tree.
        Assert.False(Load("<!DOCTYPE a [<!ENTITY e SYSTEM 'file:///etc/passwd'>]><a>&e;</a>").Item1);
    }
}
